import {
  CommonActions,
  type NavigationProp,
  type ParamListBase,
  type RouteProp,
  StackActions,
} from '@react-navigation/native'
import type { ComponentType } from 'react'

/** The navigation object that a screen receives, reduced to the methods that all of the app's navigators have. */
export type Navigation = Pick<
  NavigationProp<ParamListBase>,
  'dispatch' | 'navigate' | 'canGoBack' | 'addListener' | 'getParent' | 'isFocused' | 'setParams' | 'getState'
>

export type ScreenProps<Params extends object | undefined = undefined> = {
  navigation: Navigation
  route: RouteProp<{ [name: string]: Params }, string>
}

/** Each screen file exports this for the route table. */
export type StackConfig = {
  name: string
  // biome-ignore lint/suspicious/noExplicitAny: the table holds screens of every parameter type
  component: ComponentType<any>
}

export function pushToScreen(navigation: Navigation, name: string, params?: object) {
  navigation.dispatch(StackActions.push(name, params))
}

/** Makes a screen's push helper. With `pushTo<Params | undefined>` its callers can leave out the parameters. */
export function pushTo<Params extends object | undefined = undefined>(name: string) {
  return (navigation: Navigation, ...[params]: undefined extends Params ? [params?: Params] : [params: Params]) =>
    pushToScreen(navigation, name, params)
}

/** Replaces this screen by another one, even if it is covered. Does nothing if this screen was closed already. */
export function replaceToScreen(navigation: Navigation, name: string, params?: object) {
  navigation.dispatch({ ...StackActions.replace(name, params), target: navigation.getState().key })
}

/** Closes this screen, even if it is covered. Does nothing if it was closed already. */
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
