jest.mock('@/platform/hostModule') // the real one belongs to the host application

global.requestIdleCallback = (work) => setTimeout(work) // phones have idle moments, the test runner has none

// An ordinary iPhone. On a phone the frame around the app tells it.
require('@/res/screen').noteScreen({ width: 390, height: 844, top: 47, bottom: 34 })
