# What ./play and ./test share: finds the .NET SDK, and on Debian and Ubuntu installs what the game needs of the system.

export HOME="${HOME:-$root/build/home}"
export PATH="$PATH:/usr/sbin:/sbin:$HOME/.dotnet:/usr/share/dotnet:/usr/lib/dotnet"
export DOTNET_NOLOGO=1 DOTNET_CLI_TELEMETRY_OPTOUT=1 DOTNET_CLI_UI_LANGUAGE=en

has_sdk() { (cd "$root" && dotnet --version >/dev/null 2>&1); }

# Stops, and says which SDK is wanted, when it isn't there.
need_sdk() {
    has_sdk && return
    echo "Hollow Lantern is built with the .NET SDK $(sed -n 's/.*"version": *"\(.*\)".*/\1/p' "$root/global.json") or a later 10.0 one: https://dotnet.microsoft.com/download" >&2
    exit 1
}

# Names the packages that are missing. A window's libraries count only where there is a display.
missing_packages() {
    local libraries
    libraries=$(ldconfig -p)
    lacks() { ! grep -q "$1" <<<"$libraries"; }

    # Their names change from release to release. The last one brings the library on all of them, and more.
    named() { apt-cache pkgnames "$1" | grep -E "^$1($2)\$" | sort -V | tail -1 | grep . || echo "$3"; }

    lacks libicuuc.so && named libicu '[0-9]+' libicu-dev
    # Packages come over a safe connection.
    { lacks libssl.so || [ ! -e /etc/ssl/certs/ca-certificates.crt ]; } && echo ca-certificates
    { lacks libfontconfig.so.1 || ! command -v fc-list >/dev/null; } && echo fontconfig
    # Some releases have the SDK among their packages; elsewhere need_sdk tells where it is.
    ! has_sdk && apt-cache show dotnet-sdk-10.0 >/dev/null 2>&1 && echo dotnet-sdk-10.0
    { ! command -v fc-list >/dev/null || [ -z "$(fc-list 'Noto Sans CJK KR')" ]; } && echo fonts-noto-cjk
    [ -n "${DISPLAY:-}${WAYLAND_DISPLAY:-}" ] || return 0
    lacks libasound.so.2 && named libasound2 't64|' alsa-utils
    local library package
    while read -r library package; do
        lacks "$library" && echo "$package"
    done <<'LIBRARIES'
libX11.so.6 libx11-6
libXext.so.6 libxext6
libXcursor.so.1 libxcursor1
libXfixes.so.3 libxfixes3
libXi.so.6 libxi6
libXrandr.so.2 libxrandr2
libxkbcommon.so.0 libxkbcommon0
libwayland-client.so.0 libwayland-client0
libwayland-cursor.so.0 libwayland-cursor0
libwayland-egl.so.1 libwayland-egl1
libdecor-0.so.0 libdecor-0-0
libGL.so.1 libgl1
libEGL.so.1 libegl1
libpulse.so.0 libpulse0
LIBRARIES
    return 0
}

# Installs them as root or through sudo; where neither is possible, prints the command and stops.
install_packages() {
    command -v apt-get >/dev/null || return 0
    local packages as_root=()
    mapfile -t packages < <(missing_packages)
    [ ${#packages[@]} -gt 0 ] || return 0
    local command="apt-get install -y --no-install-recommends ${packages[*]}"
    if [ "$(id -u)" -ne 0 ]; then
        # Without a terminal nobody could type a password.
        if command -v sudo >/dev/null && { [ -t 0 ] || sudo -n true 2>/dev/null; }; then
            as_root=(sudo)
        else
            echo "Some packages are missing. As root, run: $command" >&2
            exit 1
        fi
    fi
    echo "Installing ${packages[*]}"
    "${as_root[@]}" apt-get update -qq || true
    if ! "${as_root[@]}" env DEBIAN_FRONTEND=noninteractive $command -qq >/dev/null; then
        echo "That didn't work; going on without. As root, run: $command" >&2
    fi
}

# Builds a project, or everything, and the content with it. Says nothing but what is wrong.
build() {
    echo "Building"
    local log="$root/build/build.log"
    mkdir -p "$root/build"
    (cd "$root" && dotnet build "$1" -c Release -v q -nologo) >"$log" 2>&1 && return
    { grep -E ': (error|warning)' "$log" | grep -v ' MSB3073:' || cat "$log"; } | sort -u >&2
    return 1
}
