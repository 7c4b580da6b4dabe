// The phone's fast store in unit tests. Jest takes this file by its place.
const { EventEmitter } = require('node:events')

exports.createMMKV = () => {
  const entries = new Map()
  const changes = new EventEmitter()
  return {
    getString: (key) => entries.get(key),
    set: (key, value) => {
      entries.set(key, value)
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
