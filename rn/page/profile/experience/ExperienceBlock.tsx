/*
 * Draws a title with the entries of one kind stacked under it. Only onAdd decides whether the
 * title can be tapped: with it come the icon, the word and the handler together, without it none
 * of them.
 */
import type { ReactNode } from 'react'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { getComponentAddIconV6 } from '@/page/profile/frame/getComponentAddIconV6'
import { ProfileModuleTitle } from '@/page/profile/frame/ProfileModuleTitle'

interface Props {
  title: string
  /** For the owner alone, and while there is something: an empty block asks by itself. */
  onAdd?: (clickType: string) => void
  children: ReactNode
}

const { Block } = makeParts(() => ({ Block: view({ gap: 4 }) }))

export const ExperienceBlock = ({ title, onAdd, children }: Props) => (
  <Block>
    <ProfileModuleTitle
      text={title}
      noArrow
      {...(onAdd && {
        blackSubIcon: getComponentAddIconV6(),
        blackSubTitle: '添加',
        // Names the button that was tapped; useAddExperience passes it on as clickType.
        onPress: () => onAdd('title_hint'),
      })}
    />
    {children}
  </Block>
)
