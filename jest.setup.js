jest.mock('@/platform/hostModule') // the real one belongs to the host application
