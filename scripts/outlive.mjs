// The server has to keep running when nobody reads its output any more.
for (const output of [process.stdout, process.stderr]) output.on('error', () => {});
// SIGHUP ends the server when its terminal window is closed. It is ignored over SSH, where the connection may
// get lost, and if the output is redirected, as with `nohup`, whose own protection Node.js undoes.
if (!process.stdout.isTTY || process.env.SSH_CONNECTION) process.on('SIGHUP', () => {});
