import { type TurboModule, TurboModuleRegistry } from 'react-native'

/** The host's module for the fingerprint sensor. */
interface ScannerModule extends TurboModule {
  isSensorAvailable(): Promise<unknown>
  authenticate(options: object): Promise<unknown>
  release(): void
}

const scanner = () => TurboModuleRegistry.getEnforcing<ScannerModule>('Scanner')

export async function nativeScannerAvailable(): Promise<unknown> {
  return scanner().isSensorAvailable()
}

export async function nativeScannerAuth(options: object): Promise<unknown> {
  return scanner().authenticate(options)
}

export function nativeScannerRelease() {
  scanner().release()
}
