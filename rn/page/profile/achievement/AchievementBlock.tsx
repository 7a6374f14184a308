/*
 * Draws one titled block in one of two forms: with entries, the title opens the full list and the
 * children follow; without, the title and a hint both lead to adding, and the children are left
 * out.
 */
import type { ReactNode } from 'react'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { useTapOnce } from '@/core/util/useTapOnce'
import { ContactEmptyBlockHintV6 } from '@/page/profile/frame/ContactEmptyBlockHintV6'
import { getComponentAddIconV6 } from '@/page/profile/frame/getComponentAddIconV6'
import { ProfileModuleTitle } from '@/page/profile/frame/ProfileModuleTitle'

interface Props {
  title: string
  isEmpty: boolean
  onOpen: () => void
  onAdd: () => void
  children: ReactNode
}

const { Block } = makeParts(() => ({ Block: view({ gap: 8 }) }))

/** One kind of achievements. Where there is none yet, its owner is asked for the first. */
export function AchievementBlock({ title, isEmpty, children, ...ways }: Props) {
  // The callbacks are read from `ways` at the time of the tap, so the local names stay free for
  // the wrapped ones. Both hooks stand before the branch on `isEmpty`, which may change between
  // renders.
  const onOpen = useTapOnce(() => ways.onOpen())
  const onAdd = useTapOnce(() => ways.onAdd())
  if (isEmpty) {
    // The icon in the title and the hint below share one wrapped `onAdd`.
    const add = { blackSubIcon: getComponentAddIconV6(), blackSubTitle: '添加', onPress: onAdd }
    return (
      <Block>
        <ProfileModuleTitle text={title} noArrow {...add} />
        <ContactEmptyBlockHintV6 text={`添加你的${title}，让更多人了解你`} onPress={onAdd} />
      </Block>
    )
  }
  return (
    <Block>
      <ProfileModuleTitle text={title} onPress={onOpen} />
      {children}
    </Block>
  )
}
