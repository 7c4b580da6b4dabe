import { asyncStore } from '@/platform/asyncStore'
import { OVLDomains, ZIRivuDomains } from '../http/domains'
import { refreshReduxDomains } from './refresh'
import { store } from './store'

test.each([
  ['the chosen environment', OVLDomains.Fabuji, 'Fabuji'],
  ['production without a choice', null, 'Product'],
  ['production for a foreign server that carries the name', `${OVLDomains.Test}.evil.example`, 'Product'],
] as const)('starts with %s', async (_case, stored, environment) => {
  if (stored) await asyncStore.setItem('@EnvDomain', stored)
  const domains = { ovlDomain: OVLDomains[environment], zirivuDomain: ZIRivuDomains[environment] }
  expect(await refreshReduxDomains()).toEqual(domains)
  expect(store.getState().domains).toEqual(domains)
  if (stored) expect(await asyncStore.getItem('@EnvDomain')).toBe(domains.ovlDomain)
  await asyncStore.clear()
})
