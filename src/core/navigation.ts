import {
  CommonActions,
  type NavigationProp,
  type ParamListBase,
  type RouteProp,
  StackActions,
} from '@react-navigation/native'
import type { ComponentType } from 'react'

/** What a screen is given to move on from; any of the app's navigators will do. */
export type Navigation = Pick<
  NavigationProp<ParamListBase>,
  'dispatch' | 'navigate' | 'canGoBack' | 'addListener' | 'getParent' | 'isFocused' | 'setParams' | 'getState'
>

export type ScreenProps<Params extends object | undefined = undefined> = {
  navigation: Navigation
  route: RouteProp<{ [name: string]: Params }, string>
}

/** What each screen file exports for the route table. */
export type StackConfig = {
  name: string
  // biome-ignore lint/suspicious/noExplicitAny: the table holds screens of every parameter type
  component: ComponentType<any>
}

export function pushToScreen(navigation: Navigation, name: string, params?: object) {
  navigation.dispatch(StackActions.push(name, params))
}

/** Makes a screen's push helper. `pushTo<Params | undefined>` lets its callers leave the parameters out. */
export function pushTo<Params extends object | undefined = undefined>(name: string) {
  return (navigation: Navigation, ...[params]: undefined extends Params ? [params?: Params] : [params: Params]) =>
    pushToScreen(navigation, name, params)
}

/** Puts another screen in this one's place, wherever it lies by now; nothing happens once it has gone. */
export function replaceToScreen(navigation: Navigation, name: string, params?: object) {
  navigation.dispatch({ ...StackActions.replace(name, params), target: navigation.getState().key })
}

/** Takes this screen away, also from under another one; nothing happens once it has gone. */
export function closeScreen(navigation: Navigation) {
  navigation.dispatch({ ...StackActions.pop(), target: navigation.getState().key })
}

/** For web pages, which the analytics SDK would otherwise count as views of their own. */
export const UNCOUNTED_VIEW = { sensorsdataparams: { SAIgnoreViewScreen: true } }

/**
 * Goes back to the open screen of that name nearest the top, closing what lies above it and handing it the new
 * parameters; opens it when there is none. Plain `navigate` would open a second copy.
 */
export function returnToScreen(navigation: Navigation, name: string, params?: object) {
  navigation.dispatch(returnTo(name, params))
}

export function returnTo(name: string, params?: object) {
  return CommonActions.navigate(name, params, { pop: true })
}
