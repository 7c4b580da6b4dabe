// The phone's store in unit tests. Jest takes this file by its place.
module.exports = require('@react-native-async-storage/async-storage/jest/async-storage-mock')
