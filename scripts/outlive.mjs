// Others rely on the server, whoever still reads its output.
for (const output of [process.stdout, process.stderr]) output.on('error', () => {});
// It ends with the window in which it was started, but not with a lost line or where its output goes elsewhere, as with
// `nohup`, whose protection Node.js undoes.
if (!process.stdout.isTTY || process.env.SSH_CONNECTION) process.on('SIGHUP', () => {});
