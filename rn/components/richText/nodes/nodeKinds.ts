/*
 * Tests that tell the kind of a run from its attributes; `MarkupNodes` asks them in the order of
 * its table.
 */
import type { Attributes } from '@/components/richText/markup/MarkupTree'

type Check = (attributes: Attributes) => boolean

/**
 * Compared whole and as strings: `'11'` is not kind 1, and a missing `t` matches no number.
 */
const isKind = ({ t }: Attributes, kind: number) => String(t) === String(kind)

export const ContactChecker: Check = run => isKind(run, 1)
/**
 * A kind without the attribute it needs is refused, so the run falls through to a later test.
 */
export const T11StyleChecker: Check = run => isKind(run, 11) && Boolean(run.url)
export const T12StyleChecker: Check = run => isKind(run, 12) && Boolean(run.v)
export const T14SchemaChecker: Check = run => isKind(run, 14) && Boolean(run.v)
export const T15SchemaChecker: Check = run => isKind(run, 15) && Boolean(run.v)
/** 会员 alone is a member without a badge. */
export const MemStyleChecker: Check = ({ v }) => Boolean(v) && v !== '会员'
export const TextDefaultChecker: Check = () => true
