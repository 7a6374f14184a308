import type { ReactElement } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import type { HostEvent } from '@/core/host/KeltoNativeEmitter'
import type { PageContextValue } from '@/core/page/PageContext'
import type { BusinessCard } from '@/page/person/card/complete_business_card'
import type { FormPart } from '@/page/profile/card/form/FormItem'
import type { InterceptType } from '@/page/profile/edit/badInput'

/** What a page knows of the member's card. */
interface GuidePageProps {
  status: string
  userInfo: BusinessCard
  oldUserInfo: BusinessCard
  updateInfo: (fields: BusinessCard) => void
}

/** A page that completes the card, as its options see it. */
export interface GuidePage {
  props: GuidePageProps
  context: PageContextValue
  /** Checks the form and saves the card. A silent check tells nothing. */
  handleSave: (isSilent?: boolean) => void
  /** Leaves to where the page leads. Without an answer nothing was sent. */
  handleSaveCallback: (res?: { user?: object }) => void
  close: () => void
}

/** The texts above the form. A picture takes their place. */
export interface PageConfig {
  title?: string
  subTitle?: string
  headImg?: string
  /** The picture is a high one. */
  highHead?: boolean
}

type Read<Result> = (props: GuidePageProps, context: PageContextValue) => Result

export interface GuidePageOptions {
  pageConfig?: PageConfig
  /** Only `pageConfig` counts: the server is not asked for other texts. */
  forbidReqPageConfig?: boolean
  pingPage?: string
  /** The names of the page's records begin with it. */
  pingV2EventNamePre: string
  forms: readonly FormPart[] | ((props: GuidePageProps) => readonly FormPart[])
  /** In the place of closing the page. The flag says that the card was saved. */
  onClose?: (page: GuidePage, isSaved: boolean) => void
  /** What follows a save, in the place of the card's own way on. */
  afterSave?: (page: GuidePage, res?: { user?: object }) => void
  submitButtonText?: string | Read<string>
  title?: string
  /** The page of the registration, from 1 on. */
  regPage?: number
  isRenderCustomButton?: (context: PageContextValue) => boolean
  renderCustomButton?: (page: GuidePage) => ReactElement
  isHideTitleRightButton?: (context: PageContextValue) => boolean
  isHideBlueBlock?: (context: PageContextValue) => boolean
  /** Hears what a page that this one has opened hands back. */
  pageResultCallBack?: (page: GuidePage, result: HostEvent<'action.page.result'>) => void
  /** The fields that the server judges, when the page opens and when it saves. */
  fieldCheckList?: Read<readonly InterceptType[]>
  formsContainerStyle?: StyleProp<ViewStyle>
}
