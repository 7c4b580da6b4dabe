/** The names of the ways to unlock, as shown to the advisor. */
export const LocalAuthDesc = { TouchID: '指纹', FaceID: 'Face ID ', Unkonw: '' } as const
