import type { ReactNode } from 'react'
import type { ImageSourcePropType } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { px2dpBy393 } from '@/components/scale/px2dpBy393'
import { Profile_MODULE_PADDING_HORIZENTAL, Profile_MODULE_PADDING_VERTICAL } from '@/page/profile/frame/measures'
import { modelWrapper } from '@/page/profile/frame/modelWrapper'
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

const { Block, Inner, Content } = makeParts(tokens => ({
  Block: view({ paddingVertical: Profile_MODULE_PADDING_VERTICAL, backgroundColor: tokens['bg-card'] }),
  // With what the wrapper leaves free.
  Inner: view({ marginHorizontal: Profile_MODULE_PADDING_HORIZENTAL - px2dpBy393(4) }),
  Content: view({}, { hasTitle: { marginTop: 8 } }),
}))

/** One module of a profile: its ground and its title. It says once that it was seen. */
export function ProfileModule({ name, other_ping_params, title, children, ...line }: Props) {
  const { pushRef } = useModuleExposure(name, other_ping_params)
  return (
    <Block ref={pushRef} collapsable={false} style={modelWrapper()}>
      <Inner>
        {title ? <ProfileModuleTitle text={title} {...line} /> : null}
        <Content hasTitle={Boolean(title)}>{children}</Content>
      </Inner>
    </Block>
  )
}
