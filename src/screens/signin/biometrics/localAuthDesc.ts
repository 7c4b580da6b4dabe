/** What the advisor calls the phone's ways of knowing them. */
export const LocalAuthDesc = { TouchID: '指纹', FaceID: 'Face ID ', Unkonw: '' } as const
