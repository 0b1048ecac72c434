// The package's types are its source, which the checks of this app would refuse: onfidoSdk.d.ts names what is used of it.
module.exports = require('@onfido/react-native-sdk');
