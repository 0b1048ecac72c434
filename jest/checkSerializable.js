/** React Navigation warns of functions among the parameters, which this app's routes hand over on purpose. */
module.exports = { checkSerializable: () => ({ serializable: true }) };
