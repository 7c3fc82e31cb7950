/*
 * Runs SQL written as interpolated strings on a connection that the caller has opened and will
 * close. Run, One and All each let Make build the command, execute it and dispose of it before
 * they return.
 */
using Microsoft.Data.Sqlite;

namespace Backend.Local;

/// <summary>Statements whose values are only ever parameters: <c>file.Run($"DELETE FROM value WHERE player = {player}")</c>.</summary>
internal static class Statements
{
    extension(SqliteConnection file)
    {
        /// <summary>Answers how many rows it changed.</summary>
        public int Run(FormattableString statement)
        {
            using var command = file.Make(statement);
            return command.ExecuteNonQuery();
        }

        /// <summary>The first value of the first row; the default without any.</summary>
        public T? One<T>(FormattableString statement)
        {
            using var command = file.Make(statement);
            // The cast only unboxes, so T must be the type SQLite gives: long for an integer,
            // never int. With long? a missing row or NULL stays distinct from 0.
            return command.ExecuteScalar() is { } value and not DBNull ? (T)value : default;
        }

        public List<T> All<T>(FormattableString statement, Func<SqliteDataReader, T> read)
        {
            using var command = file.Make(statement);
            using var reader = command.ExecuteReader();
            // Read to the end here, since the reader closes on return.
            var rows = new List<T>();
            while (reader.Read()) rows.Add(read(reader));
            return rows;
        }

        private SqliteCommand Make(FormattableString statement)
        {
            var command = file.CreateCommand();
            var names = new object[statement.ArgumentCount];
            for (var i = 0; i < names.Length; i++)
            {
                names[i] = "$" + i;
                command.Parameters.AddWithValue("$" + i, statement.GetArgument(i) ?? DBNull.Value);
            }
            // "player = {0}" becomes "player = $0", so a hole can hold a value but no table name.
            command.CommandText = string.Format(null, statement.Format, names);
            return command;
        }
    }
}
