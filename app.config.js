// On a Mac with two Apple teams, Expo writes the chosen one into `app.json`, and the next build can't renew the app's
// permission. It leaves alone what a file like this hands on, unless that is a function.
module.exports = require('./app.json');
