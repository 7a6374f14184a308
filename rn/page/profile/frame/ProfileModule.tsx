import type { ReactNode } from 'react'
import type { ImageSourcePropType } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import {
  Profile_MODULE_MARGIN_BETWEEN,
  Profile_MODULE_PADDING_HORIZENTAL,
  Profile_MODULE_PADDING_VERTICAL,
} from '@/page/profile/frame/measures'
import { ProfileModuleTitle } from '@/page/profile/frame/ProfileModuleTitle'
import { useModuleExposure } from '@/page/profile/frame/useModuleExposure'

interface Props {
  /** The module's name in the records. */
  name: string
  other_ping_params?: object
  /** Without one the module begins with its content. */
  title?: string
  noArrow?: boolean
  blackSubIcon?: ImageSourcePropType
  blackSubTitle?: string
  onPress?: () => void
  children: ReactNode
}

const { Block, Content } = makeParts(tokens => ({
  Block: view({
    marginTop: Profile_MODULE_MARGIN_BETWEEN,
    paddingHorizontal: Profile_MODULE_PADDING_HORIZENTAL,
    paddingVertical: Profile_MODULE_PADDING_VERTICAL,
    backgroundColor: tokens['bg-card'],
  }),
  Content: view({}, { hasTitle: { marginTop: 8 } }),
}))

/** One module of a profile: its ground and its title. It says once that it was seen. */
export function ProfileModule({ name, other_ping_params, title, children, ...line }: Props) {
  const { pushRef } = useModuleExposure(name, other_ping_params)
  return (
    <Block ref={pushRef} collapsable={false}>
      {title ? <ProfileModuleTitle text={title} {...line} /> : null}
      <Content hasTitle={Boolean(title)}>{children}</Content>
    </Block>
  )
}
