// The phone's fast store in unit tests. Jest takes this file by its place.
const { EventEmitter } = require('node:events')

exports.createMMKV = () => {
  const entries = new Map()
  const changes = new EventEmitter()
  const read = (type) => (key) => {
    const value = entries.get(key)
    // A value stored under another type reads as undefined: after set('n', 1), getString('n')
    // finds Number instead of String.
    return value?.constructor === type ? value : undefined
  }
  return {
    getString: read(String),
    getBoolean: read(Boolean),
    getNumber: read(Number),
    set: (key, value) => {
      entries.set(key, value)
      // The entry changes before the event, so a listener that reads the key sees the new value.
      changes.emit('change', key)
    },
    remove: (key) => {
      entries.delete(key)
      changes.emit('change', key)
    },
    addOnValueChangedListener: (listener) => {
      changes.on('change', listener)
      return { remove: () => changes.off('change', listener) }
    },
  }
}
