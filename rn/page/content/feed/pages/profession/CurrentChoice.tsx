/*
 * Lays out a label, a name and optional children in one row on a card background.
 */
import type { ReactNode } from 'react'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'

/**
 * `Name` alone has `flex: 1`: it takes the width that the label and the children leave, which
 * keeps the children at the right end and makes a long name give way.
 */
const { Bar, Label, Name } = makeParts(tokens => ({
  Bar: view({
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 44,
    margin: 12,
    paddingHorizontal: 12,
    borderRadius: 8,
    backgroundColor: tokens['bg-card'],
  }),
  Label: text({ fontSize: 14, fontWeight: 'bold', color: tokens['common-secondary'] }),
  Name: text({ flex: 1, fontSize: 14, fontWeight: 'bold', color: tokens['common-primary'] }),
}))

interface Props {
  label: string
  name: string
  /** At the right end. */
  children?: ReactNode
}

/** Above a list: what its posts are about. */
export const CurrentChoice = ({ label, name, children }: Props) => (
  <Bar>
    <Label>{label}</Label>
    <Name numberOfLines={1}>{name}</Name>
    {children}
  </Bar>
)
