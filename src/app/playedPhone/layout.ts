import type { screen } from '@testing-library/react-native'
import { pascalCase } from 'es-toolkit/string/pascalCase'
import { upperFirst } from 'es-toolkit/string/upperFirst'
import { StyleSheet, type TextStyle } from 'react-native'
import type { ReactTestRendererJSON } from 'react-test-renderer'
import {
  Align,
  Display,
  Edge,
  Errata,
  FlexDirection,
  Gutter,
  Justify,
  loadYoga,
  MeasureMode,
  type Node,
  Overflow,
  PositionType,
  Wrap,
} from 'yoga-layout/load'

// Calculates the layout of a drawn test as phones do, with Yoga. It differs from browsers in views without a size.

type View = ReactTestRendererJSON
type Size = { width: number; height: number }
type Style = Record<string, unknown>
type Box = { view: View; style: Style; node: Node; children: Box[] }

const names: Record<string, Record<string, unknown>> = {
  alignContent: Align,
  alignItems: Align,
  alignSelf: Align,
  display: Display,
  flexDirection: FlexDirection,
  justifyContent: Justify,
  overflow: Overflow,
}
const gaps: Record<string, Gutter> = { gap: Gutter.All, rowGap: Gutter.Row, columnGap: Gutter.Column }
const edges: Record<string, unknown> = Edge
const SIDED = /^(margin|padding|border(?=\w*Width$))(|Horizontal|Vertical|Left|Top|Right|Bottom|Start|End)(Width)?$/
const PLAIN = /^(flex(Grow|Shrink|Basis)?|width|height|(min|max)(Width|Height)|aspectRatio)$/

/**
 * Finds the views of the top screen that have no height of their own, but don't end where their content does. Content
 * that sticks out of its view can't be touched, and a row as high as the page pushes the next ones out of reach. Also
 * finds lines that end early.
 */
export async function findMisfits(app: ReturnType<typeof screen.toJSON>, { width, height }: Size): Promise<string[]> {
  const yoga = await engine
  const config = yoga.Config.create()
  config.setErrata(Errata.All) // as React Native does
  config.setPointScaleFactor(3)
  const top = [app ?? []].flat().flatMap(screensIn).at(-1)!
  const box = boxOf(top, { position: 'absolute', width, height }, () => yoga.Node.create(config))
  box.node.calculateLayout(width, height)
  const misfits = misfitsIn(box)
  box.node.freeRecursive()
  config.free()
  return misfits
}

const screensIn = (view: View | string): View[] =>
  typeof view === 'string'
    ? []
    : [...(view.type === 'RNSScreen' ? [view] : []), ...(view.children ?? []).flatMap(screensIn)]

const engine = loadYoga()

function boxOf(view: View, base: Style, create: () => Node): Box {
  const isScroller = view.type === 'RCTScrollView'
  const isRow = isScroller && view.props.horizontal
  const own = StyleSheet.flatten([view.props.style, view.props.jestAnimatedStyle?.value]) as Style
  const style = { ...base, ...(isScroller && { ...SCROLLER, flexDirection: isRow ? 'row' : 'column' }), ...own }
  const node = create()
  for (const [name, value] of Object.entries(style)) setStyle(node, name, value)

  const views = (view.children ?? []).filter((child): child is View => typeof child !== 'string')
  if (view.type === 'Text') {
    node.setMeasureFunc((room, mode) =>
      sizeOf(view, own, mode === MeasureMode.Undefined ? Number.POSITIVE_INFINITY : room),
    )
    return { view, style, node, children: [] }
  }
  const content = { ...(isRow && { flexDirection: 'row' }), ...StyleSheet.flatten(view.props.contentContainerStyle) }
  const children = view.type.startsWith('RNSVG')
    ? []
    : views.map((child) => boxOf(child, isScroller ? content : {}, create))
  for (const [index, child] of children.entries()) node.insertChild(child.node, index)
  return { view, style, node, children }
}

/** These are React Native's own styles, which it leaves out in tests. */
const SCROLLER = { flexGrow: 1, flexShrink: 1, overflow: 'scroll' }

function setStyle(node: Node, name: string, value: unknown) {
  if (value === undefined || value === null || typeof value === 'object') return // animated values are left out
  const setters = node as unknown as Record<string, (...values: unknown[]) => void>
  const set = (style: string, ...values: unknown[]) => setters[`set${upperFirst(style)}`]!(...values)
  const [, kind, side] = SIDED.exec(name) ?? []
  if (name in names) set(name, names[name]![pascalCase(String(value))])
  else if (name === 'position')
    set('positionType', value === 'absolute' ? PositionType.Absolute : PositionType.Relative)
  else if (name === 'flexWrap') set(name, value === 'wrap' ? Wrap.Wrap : Wrap.NoWrap)
  else if (name in gaps) set('gap', gaps[name], value)
  else if (kind) set(kind, edges[side || 'All'], value)
  else if (upperFirst(name) in edges) set('position', edges[upperFirst(name)], value)
  else if (PLAIN.test(name)) set(name, value)
}

/** Roughly: Chinese letters are as wide as they are high, and others half as wide. */
function sizeOf(text: View, { fontSize = 14, lineHeight = fontSize * 1.3 }: TextStyle, room: number) {
  const lines = textOf(text).split('\n')
  const widths = lines.map(
    (line) => [...line].reduce((sum, letter) => sum + (letter > '\u2e80' ? 1 : 0.55), 0) * fontSize,
  )
  const count = widths.reduce((sum, width) => sum + Math.max(1, Math.ceil(width / room)), 0)
  return {
    width: Math.min(room, Math.max(...widths)),
    height: Math.min(count, text.props.numberOfLines || count) * lineHeight,
  }
}

const textOf = (view: View | string): string =>
  typeof view === 'string' ? view : (view.children ?? []).map(textOf).join('')

/** The size of texts is only estimated. */
const TOLERANCE = 8
const OWN_HEIGHT = ['height', 'maxHeight', 'flex', 'flexShrink', 'flexBasis', 'aspectRatio', 'bottom']

function misfitsIn(box: Box, isInRow = false): string[] {
  const { view, style, node, children } = box
  const isRow = String(style.flexDirection).startsWith('row')
  const inside = children.flatMap((child) => misfitsIn(child, isRow))
  const flowing = children.filter((child) => child.style.position !== 'absolute' && child.style.display !== 'none')
  const ends = flowing.map(
    ({ node: child }) => child.getComputedTop() + child.getComputedHeight() + child.getComputedMargin(Edge.Bottom),
  )
  const end = Math.max(...ends) + node.getComputedPadding(Edge.Bottom) + node.getComputedBorder(Edge.Bottom)
  const height = node.getComputedHeight()
  const isTooLow = !OWN_HEIGHT.some((name) => style[name] !== undefined) && height < end - TOLERANCE
  const isTooHigh = view.props.horizontal && !isInRow && style.height === undefined && height > end + TOLERANCE
  if (style.flexWrap === 'wrap' && breaksEarly(box, flowing))
    inside.push(`${textOf(view).slice(0, 30)} breaks a line that has room`)
  if (flowing.length === 0 || !(isTooLow || isTooHigh)) return inside
  return [
    `${textOf(view).slice(0, 30) || view.type} is ${Math.round(height)} high, its content ${Math.round(end)}`,
    ...inside,
  ]
}

/** Whether a row that wraps begins a new line with a view that has room in the last one. */
function breaksEarly({ style, node }: Box, flowing: Box[]): boolean {
  const end = node.getComputedWidth() - node.getComputedPadding(Edge.Right)
  const gap = Number(style.columnGap ?? style.gap ?? 0)
  return flowing.some(({ node: next }, index) => {
    const last = flowing[index - 1]?.node
    if (!last || next.getComputedLeft() > last.getComputedLeft()) return false
    const room = end - gap - last.getComputedLeft() - last.getComputedWidth()
    return next.getComputedWidth() < room + 0.1
  })
}
