// A build server often hands over an empty text for a variable that isn't set.
for (const [name, value] of Object.entries(process.env)) {
  if (value === '') delete process.env[name];
}
