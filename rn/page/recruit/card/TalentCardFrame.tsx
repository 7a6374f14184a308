import { observer } from 'mobx-react-lite'
import type { ReactNode } from 'react'
import { ContactAvatar } from '@/components/avatar/ContactAvatar'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { InView } from '@/core/exposure/InView'
import { usePageContext } from '@/core/page/PageContext'
import { forRun } from '@/core/storage/runMemory'
import { watchRecord } from '@/core/store/sharedRecord'
import { compareVersionV6 } from '@/core/variables/uiVersion'
import { JOB_MODULE_SIDE_GAP_V5, JOB_MODULE_SIDE_GAP_V6 } from '@/page/recruit/recruiterConstants'
import { type TalentItem, talentKey } from '@/page/recruit/talent/TalentItem'

interface Props {
  item: TalentItem
  /** Above the person. */
  header?: ReactNode
  /** Below the person's lines: tags, match, tip. */
  children?: ReactNode
  /** Beside the name: the phone, the collect button. */
  actions?: ReactNode
  /** At the lower edge: buttons. */
  footer?: ReactNode
  /** The first time that the record comes into view, in whichever row. */
  onShow?: () => void
  onPress?: () => void
}

const { Card, Person, Lines, NameRow, Name, Line, Actions, Footer } = makeParts(tokens => ({
  Card: touchable(
    {
      gap: 12,
      marginBottom: 8,
      paddingVertical: 16,
      paddingHorizontal: JOB_MODULE_SIDE_GAP_V5,
      backgroundColor: tokens['bg-card'],
    },
    { isNew: { marginHorizontal: JOB_MODULE_SIDE_GAP_V6, padding: 20, borderRadius: 12 } },
  ),
  Person: view({ flexDirection: 'row', gap: 12 }),
  Lines: view({ flex: 1, gap: 4 }),
  NameRow: view({ flexDirection: 'row', alignItems: 'center', gap: 8 }),
  Name: text({ flexShrink: 1, fontSize: 16, fontWeight: '500', color: tokens['common-primary'] }),
  Line: text({ fontSize: 12, lineHeight: 17, color: tokens['common-secondary'] }),
  Actions: view({ flexDirection: 'row', alignSelf: 'flex-start', gap: 8 }),
  Footer: view({ flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', gap: 8 }),
}))

/** A row that is scrolled away and back shows the same record. */
const seen = forRun(() => new WeakSet<TalentItem>())

/** Whether the member's app has the newer look. */
export const useIsNewLook = () => compareVersionV6(usePageContext().auth_info.version)

/** The places of a talent's card. Each card of recruiters fills them in its own way. */
export const TalentCardFrame = observer(function TalentCardFrame({
  item,
  header,
  children,
  actions,
  footer,
  onShow,
  onPress,
}: Props) {
  const { name, company, position, school } = watchRecord(item)
  const isNew = useIsNewLook()
  const work = [position, company].filter(Boolean).join('·')
  const show = () => {
    if (seen().has(item)) return
    seen().add(item)
    onShow?.()
  }
  return (
    <InView inviewKey={talentKey(item)} once onShow={show}>
      <Card accessibilityRole="none" isNew={isNew} activeOpacity={0.8} pressThrottle={500} onPress={onPress}>
        {header}
        <Person>
          <ContactAvatar contact={item} avatar_size="m" />
          <Lines>
            <NameRow>
              <Name numberOfLines={1}>{name || '神秘人'}</Name>
            </NameRow>
            {work ? <Line numberOfLines={1}>{work}</Line> : null}
            {school ? <Line numberOfLines={1}>{school}</Line> : null}
          </Lines>
          {actions ? <Actions>{actions}</Actions> : null}
        </Person>
        {children}
        {footer ? <Footer>{footer}</Footer> : null}
      </Card>
    </InView>
  )
})
