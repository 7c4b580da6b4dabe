jest.mock('@/platform/hostModule') // the real one belongs to the host application

global.requestIdleCallback = (work) => setTimeout(work) // phones have idle moments, the test runner has none
