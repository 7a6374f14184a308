import { type JSX, use } from 'react'
import type { StyleProp } from 'react-native'
import type { Part, VariantProps } from '@/components/parts/Part'
import type { ThemeTokens } from '@/core/theme/Theme'
import { ThemeContext } from '@/core/theme/ThemeContext'
import { themedSheet } from '@/core/theme/themedSheet'

// biome-ignore lint/suspicious/noExplicitAny: a sheet holds parts of every kind
type Sheet = Record<string, Part<any, any>>

type PropsOf<P> = P extends Part<infer Props, infer Varied> ? Props & VariantProps<Varied> : never
type Parts<S extends Sheet> = { [Name in keyof S]: (props: PropsOf<S[Name]>) => JSX.Element }

/**
 * Turns a sheet of named styles into named components. The caller's `style` comes last.
 *
 *     const { Card, Title } = makeParts(tokens => ({
 *       Card: view({ padding: 16, backgroundColor: tokens['bg-card'] }),
 *       Title: text({ fontSize: 16 }, { active: { fontWeight: 'bold' } }),
 *     }))
 *     <Card><Title active numberOfLines={1}>…</Title></Card>
 */
export function makeParts<S extends Sheet>(makeSheet: (tokens: ThemeTokens, isDark: boolean) => S): Parts<S> {
  const sheetFor = themedSheet(makeSheet)
  const parts = Object.keys(sheetFor(false)).map(name => [
    name,
    makePart(name, isDark => sheetFor(isDark)[name] as AnyPart),
  ])
  return Object.fromEntries(parts)
}

interface AnyProps {
  style?: StyleProp<object>
  [name: string]: unknown
}

type AnyPart = Part<AnyProps, Record<string, object | ((value: unknown) => object)>>

function makePart(displayName: string, partFor: (isDark: boolean) => AnyPart) {
  const { base: Base, useProps = (props: AnyProps) => props } = partFor(false)

  // biome-ignore lint/correctness/noComponentHookFactories: sheets are made once, when their file loads
  function PartView(given: AnyProps) {
    const part = partFor(use(ThemeContext).isDark)
    const props: AnyProps = { ...part.props, ...given }
    const styles: StyleProp<object>[] = [part.style]
    for (const variant in part.variants) {
      const value = given[variant]
      if (value === undefined) continue
      const varied = part.variants[variant]
      if (typeof varied === 'function') styles.push(varied(value))
      else if (value) styles.push(varied)
      // Not deleted: that would make a slow record of it, and each card has dozens of parts.
      if (variant !== 'disabled') props[variant] = undefined
    }
    if (given.style) styles.push(given.style)
    props.style = styles.length > 1 ? styles : part.style
    return <Base {...useProps(props)} />
  }
  return Object.assign(PartView, { displayName })
}
