import { NavigationContext, NavigationRouteContext } from '@react-navigation/native'
import {
  createContext,
  type ReactNode,
  useContext,
  useEffect,
  useEffectEvent,
  useId,
  useLayoutEffect,
  useState,
  useSyncExternalStore,
} from 'react'
import { Animated, Easing, Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { colors, dimensions } from '@/res'
import { canUseNativeDriver } from '@/res/device'
import { useScreenBackKey } from './useScreenBackKey'

/**
 * Everything that lies over a screen: sheets, dialogs, the loading box, notices.
 *
 * The platform's own modal window would hide screens opened from it and knows no order among several, so the app
 * keeps its layers inside the view tree. A `Layer` may stand anywhere in a screen; it is drawn by the nearest
 * `LayerHost`, over the whole screen (tab bar included), and goes away with it. Every stack screen has a host, and the
 * app has one above the navigator for what must cover any screen.
 */
const layerLevels = { sheet: 1, dialog: 2, overlay: 3, notice: 4 } as const

export type LayerAnimation = 'fade' | 'slideUp' | 'slideDown' | 'slideLeft' | 'slideRight' | 'none'

export type LayerProps = {
  isShown: boolean
  children: ReactNode
  /** The way in which the content appears and leaves. It also decides where the content stands. */
  animation?: LayerAnimation
  /** A higher level covers a lower one; within a level the newer covers the older. */
  level?: keyof typeof layerLevels
  /** Draws it above the whole app, and not just above its screen. */
  coverScreen?: boolean
  duration?: number
  /** The duration of appearing, if it differs from that of leaving. */
  enterDuration?: number
  backdropOpacity?: number
  onBackdropPress?: () => void
  /** Called at the back key instead of `onBackdropPress`. Null leaves the key to the layers and screens below. */
  onBackKey?: (() => void) | null
  /** Called when the layer has appeared completely, and when it is gone. */
  onShown?: () => void
  onHidden?: () => void
  style?: StyleProp<ViewStyle>
}

export function Layer(props: LayerProps) {
  const nearest = useContext(HostContext)
  const host = props.coverScreen ? (nearest?.outermost ?? nearest) : nearest
  const id = useId()
  const navigation = useContext(NavigationContext)
  const route = useContext(NavigationRouteContext)
  const [isPresent, setIsPresent] = useState(props.isShown)
  if (props.isShown && !isPresent) setIsPresent(true)

  const leave = () => {
    setIsPresent(false)
    props.onHidden?.()
  }
  const level = layerLevels[props.level ?? 'sheet']
  // The host isn't part of the screen's navigation context, but buttons in a dialog need it.
  const element = isPresent ? (
    <NavigationContext.Provider value={navigation}>
      <NavigationRouteContext.Provider value={route}>
        <LayerView {...props} onHidden={leave} />
      </NavigationRouteContext.Provider>
    </NavigationContext.Provider>
  ) : null

  useLayoutEffect(() => host?.put(id, level, element))
  useLayoutEffect(() => () => host?.put(id, 0, null), [host, id])
  return host ? null : element
}

export function LayerHost({ children, style }: { children: ReactNode; style?: StyleProp<ViewStyle> }) {
  const outer = useContext(HostContext)
  const [host] = useState(() => createHost(outer))
  return (
    <HostContext.Provider value={host}>
      <View style={[styles.host, style]}>
        {children}
        <Layers host={host} />
      </View>
    </HostContext.Provider>
  )
}

type PlacedLayer = { id: string; level: number; element: ReactNode }
type Host = {
  /** The topmost host, which covers all screens; null within that host itself. */
  outermost: Host | null
  layers(): PlacedLayer[]
  subscribe(listener: () => void): () => void
  put(id: string, level: number, element: ReactNode): void
}

const HostContext = createContext<Host | null>(null)

function createHost(outer: Host | null): Host {
  let layers: PlacedLayer[] = []
  const listeners = new Set<() => void>()
  return {
    outermost: outer && (outer.outermost ?? outer),
    layers: () => layers,
    subscribe(listener: () => void) {
      listeners.add(listener)
      return () => void listeners.delete(listener)
    },
    put(id: string, level: number, element: ReactNode) {
      const old = layers.find((layer) => layer.id === id)
      if (old?.element === element || (!old && !element)) return
      if (!element) layers = layers.filter((layer) => layer !== old)
      else if (old) layers = layers.map((layer) => (layer === old ? { id, level, element } : layer))
      else layers = [...layers, { id, level, element }].sort((a, b) => a.level - b.level)
      for (const listener of listeners) listener()
    },
  }
}

/** Draws the layers separately from the screen, so that a change in one of them doesn't draw the screen again. */
function Layers({ host }: { host: Host }) {
  const layers = useSyncExternalStore(host.subscribe, host.layers, host.layers)
  return layers.map(({ id, element }) => (
    <View key={id} style={[styles.layer, styles.content]}>
      {element}
    </View>
  ))
}

function LayerView({
  isShown,
  children,
  animation = 'fade',
  duration = 250,
  enterDuration = duration,
  backdropOpacity = dimensions.backdropOpacity,
  onBackdropPress,
  onBackKey = onBackdropPress,
  onShown,
  onHidden,
  style,
}: LayerProps) {
  const [progress] = useState(() => new Animated.Value(0))
  const finish = useEffectEvent(() => (isShown ? onShown : onHidden)?.())
  useScreenBackKey(() => {
    onBackKey?.()
    return true
  }, isShown && !!onBackKey)

  useEffect(() => {
    const move = Animated.timing(progress, {
      toValue: isShown ? 1 : 0,
      duration: animation === 'none' ? 0 : isShown ? enterDuration : duration,
      easing: isShown ? Easing.out(Easing.cubic) : Easing.in(Easing.quad),
      useNativeDriver: canUseNativeDriver,
    })
    move.start(({ finished }) => finished && finish())
    return () => move.stop()
  }, [isShown, animation, duration, enterDuration, progress])

  return (
    <View role="dialog" aria-modal style={[styles.layer, { pointerEvents: isShown ? 'auto' : 'none' }]}>
      <Animated.View style={[styles.backdrop, { opacity: Animated.multiply(progress, backdropOpacity) }]} />
      <Pressable style={styles.layer} onPress={onBackdropPress} accessible={false} focusable={false} />
      <Animated.View
        style={[styles.layer, isShown && styles.content, placements[animation], movement(animation, progress), style]}
      >
        {children}
      </Animated.View>
    </View>
  )
}

function movement(animation: LayerAnimation, progress: Animated.Value) {
  const from = (distance: number) => progress.interpolate({ inputRange: [0, 1], outputRange: [distance, 0] })
  if (animation === 'slideUp') return { transform: [{ translateY: from(dimensions.sh) }] }
  if (animation === 'slideDown') return { transform: [{ translateY: from(-dimensions.sh) }] }
  if (animation === 'slideLeft') return { transform: [{ translateX: from(dimensions.sw) }] }
  if (animation === 'slideRight') return { transform: [{ translateX: from(-dimensions.sw) }] }
  return { opacity: progress }
}

const placements = StyleSheet.create({
  fade: { justifyContent: 'center', alignItems: 'center' },
  none: { justifyContent: 'center', alignItems: 'center' },
  slideUp: { justifyContent: 'flex-end' },
  slideDown: { justifyContent: 'flex-start' },
  slideLeft: { alignItems: 'flex-end' },
  slideRight: { alignItems: 'flex-start' },
})

const styles = StyleSheet.create({
  host: { flex: 1 },
  layer: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0 },
  // Touches beside the content reach the backdrop.
  content: { pointerEvents: 'box-none' },
  backdrop: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0, backgroundColor: colors.black },
})
