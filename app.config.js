const { expo } = require('./app.json');

// Phones keep a home under the id of its app. One of somebody's own stands in `.env.local`, which no update changes. It
// used to stand in `app.json`, where iPhones may have had another one.
const { LINVO_APP_ID, LINVO_IOS_APP_ID } = process.env;

// On a Mac with two Apple teams, Expo writes the chosen one into `app.json`, and the next build can't renew the app's
// permission. It leaves alone what a file like this hands on, unless that is a function.
module.exports = {
  expo: {
    ...expo,
    android: { ...expo.android, package: LINVO_APP_ID || expo.android.package },
    ios: { ...expo.ios, bundleIdentifier: LINVO_IOS_APP_ID || LINVO_APP_ID || expo.ios.bundleIdentifier },
  },
};
