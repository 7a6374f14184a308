/*
 * Stacks the card of one level on the rights of that level in a scroll view, sending presses on
 * either back to the caller.
 */
import type { ComponentProps } from 'react'
import { ScrollView } from 'react-native'
import { LevelCard } from '@/page/growth/level/LevelCard'
import { LevelRights } from '@/page/growth/level/LevelRights'

interface Props extends Pick<ComponentProps<typeof LevelRights>, 'equity' | 'onOpen'> {
  tabLabel: string
  level: number
  card: ComponentProps<typeof LevelCard>['card']
  onOpenTable: () => void
}

/**
 * Lets short content fill the height, so that the panel of LevelRights, which grows too, reaches
 * the bottom.
 */
const content = { flexGrow: 1, paddingTop: 12 }

/** All about one level. */
export const LevelPane = ({ level, card, onOpenTable, ...rights }: Props) => (
  <ScrollView contentContainerStyle={content}>
    <LevelCard level={level} card={card} onPress={onOpenTable} />
    <LevelRights level={level} equity={rights.equity} onOpen={rights.onOpen} />
  </ScrollView>
)
