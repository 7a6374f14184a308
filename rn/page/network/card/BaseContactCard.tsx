/*
 * Turns the props of a caller into a card context with a FoundCardBody inside it. What the caller
 * puts at the right end travels through the context and is drawn there by CardButton, while
 * showing and tapping come back up through the body to `showPing` and `clickPing`. The cover and
 * the separator stand beside the provider, not in it, so they cannot read its context.
 */
import { pick } from 'es-toolkit'
import type { ReactNode } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { ContactAvatar } from '@/components/avatar/ContactAvatar'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { usePageContext } from '@/core/page/PageContext'
import { useTapOnce } from '@/core/util/useTapOnce'
import type { LineProps } from '@/page/network/card/contactLines'
import { CardProvider } from '@/page/network/card/context/CardContext'
import { FoundCardBody } from '@/page/network/card/FoundCardBody'
import { LockStyleBadge } from '@/page/network/card/LockStyleBadge'
import { loginTimeText } from '@/page/network/card/parts/LoginTimeLabel'
import type { FoundCard, Track } from '@/page/network/track/addFriendPings'

export interface BaseCardProps extends FoundCard, Pick<LineProps, 'highlight_words'> {
  position?: number
  /** At the right end. */
  getOperationView?: ReactNode | (() => ReactNode)
  /** Lies over the card. */
  getCoverView?: () => ReactNode
  /** Stands for the card's own tap. */
  onClickCard?: () => void
  /**
   * Only records the tap. What the tap does is up to `onClickCard` or the card itself.
   */
  clickPing?: Track
  /**
   * Called when the frame first shows this contact record. Scrolling the same object away and back
   * does not repeat it.
   */
  showPing?: Track
  /**
   * Without this no lock badge is made, even if `lockStyleText` is given.
   */
  lockStyleType?: string
  lockStyleText?: string
  /** Who draws it, for the records. */
  parentComponent?: string
  hideSeparator?: boolean
  /**
   * A wish only: the mark also needs a login time text for the contact.
   */
  showGreenDotActivity?: boolean
  containerStyle?: StyleProp<ViewStyle>
  /** Callers hand it on. The card looks the same. */
  not_potential_recruiter?: boolean

  /** From here on, the older card alone. */
  id?: string
  extra_lines?: string
  /**
   * Heeded only by the larger avatar made here, so it changes nothing on the newer card or for a
   * blurred one.
   */
  hideVipIcon?: boolean
  onChangeKeyword?: (word: string) => void
}

/** All that the newer card takes. */
const ofNewCard = [
  'position',
  'pingback',
  'contact',
  'getOperationView',
  'getCoverView',
  'onClickCard',
  'clickPing',
  'showPing',
  'lockStyleType',
  'lockStyleText',
  'from',
  'parentComponent',
  'hideSeparator',
  'showGreenDotActivity',
  'containerStyle',
  'not_potential_recruiter',
] as const satisfies (keyof BaseCardProps)[]

/**
 * With `box-none` the cover's own area lets touches through to the card, and only what the caller
 * puts in it can be pressed.
 */
const { Cover, Separator } = makeParts(tokens => ({
  Cover: view({ ...StyleSheet.absoluteFill, pointerEvents: 'box-none' }),
  Separator: view({ height: StyleSheet.hairlineWidth, marginLeft: 80, backgroundColor: tokens['common-border'] }),
}))

/** A person in search results and in the tools of salespeople, where the caller says what can be done about them. */
export function BaseContactCard({ useNewBaseContactCard: isNew = false, ...given }: BaseCardProps) {
  const { req } = usePageContext()
  // The newer card drops whatever is not in the list, such as `highlight_words` and `id`. A new
  // prop that it should heed must be added there too.
  const card: Omit<BaseCardProps, 'useNewBaseContactCard'> = isNew ? pick(given, ofNewCard) : given
  const { contact, pingback, parentComponent, lockStyleType, lockStyleText, getCoverView, showPing, clickPing } = card
  // Runs before the card's own action, since the frame calls `onPress` first and then
  // `onItemPress`.
  const recordTap = useTapOnce(() => clickPing?.(card, req))
  const isActive = card.showGreenDotActivity && Boolean(loginTimeText(contact))
  // Used only if the caller gives no operation. Without a lock type the value is falsy, and
  // CardButton goes on to choose by the record.
  const lock = lockStyleType && <LockStyleBadge type="lock" config={{ type: lockStyleType, text: lockStyleText }} />
  return (
    <View nativeID={card.id}>
      <CardProvider
        card={contact}
        index={card.position}
        from={card.from}
        cmf_count={contact.cmf}
        mycard={card.mycard}
        req={req}
        pingback={{ ...pingback, ui_component: parentComponent }}
        onItemPress={card.onClickCard}
        getOperationView={card.getOperationView ?? lock}
        avatarSize={isNew ? undefined : 'l'}
        avatarShowActive={isActive}
        mainStyle={card.containerStyle}
      >
        <FoundCardBody
          isNew={isNew}
          avatar={
            isNew || contact.blur_avatar ? undefined : (
              <ContactAvatar
                contact={contact}
                avatar_size="l"
                hideMemberIcon={card.hideVipIcon}
                avatarShowActive={isActive}
              />
            )
          }
          highlight_words={card.highlight_words}
          onClick={card.onChangeKeyword}
          extra_lines={card.extra_lines}
          onShow={() => showPing?.(card, req)}
          onPress={recordTap}
        />
      </CardProvider>
      {getCoverView ? <Cover>{getCoverView()}</Cover> : null}
      {card.hideSeparator ? null : <Separator />}
    </View>
  )
}
