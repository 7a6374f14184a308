/*
 * Heads the list of people to discover with a title and, beside it, a subtitle that counts them.
 * Both lead to the same address: the title through openSchemaThrottle, the subtitle through
 * HrefLink. The row stands inside an ExposureTracker, which is handed the total along with its
 * event.
 */
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { HrefLink } from '@/components/touch/HrefLink'
import { ExposureTracker } from '@/core/exposure/ExposureTracker'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { usePageContext } from '@/core/page/PageContext'
import ModuleTitleRow from '@/page/network/module/ModuleTitleRow'

interface Props {
  /** New people who wait to be discovered. */
  total: number
  /**
   * Enlarges the title to the big style. When it is left out, textStyle gets undefined and the row
   * keeps its own size.
   */
  is_big_title?: boolean
}

const { Link, Subtitle, SubtitleNum } = makeParts(tokens => ({
  Link: touchable({ flexDirection: 'row', alignItems: 'center', gap: 2 }),
  Subtitle: text({ fontSize: 12, color: tokens['common-secondary'] }),
  SubtitleNum: text({ fontSize: 12, fontWeight: '600', color: tokens['common-blue'] }),
}))
const sides = { marginTop: 12, marginHorizontal: 12 }
/**
 * Shared by the title's onPress and the link's href, so that both stay on one destination when it
 * changes.
 */
const target = 'vornkelto://rct?component=NetworkTagList&from=friend'
const big = { fontSize: 18, fontWeight: '600' } as const

/** The title of the people to discover, and the way to all of them. */
export function FindNewFriendsHeader({ total, is_big_title }: Props) {
  const { tokens } = useTheme()
  const page = usePageContext()
  // A total of 12 reads "12位职场新朋友" with the number in blue, while 0 reads "更多职场新朋友", so that no
  // zero is shown.
  return (
    <ExposureTracker event="find_new.more" extra={{ cnt: total }}>
      <ModuleTitleRow
        isUIV7
        text="发现好友"
        style={sides}
        textStyle={is_big_title && big}
        onPress={() => openSchemaThrottle(page, target)}
      >
        <HrefLink wrap={false} href={target}>
          <Link activeOpacity={0.8} pressThrottle={500}>
            <Subtitle>
              {total > 0 ? (
                <>
                  <SubtitleNum>{total}</SubtitleNum>位
                </>
              ) : (
                '更多'
              )}
              职场新朋友
            </Subtitle>
            <IconPicture kind="right" size={12} color={tokens['common-tertiary']} />
          </Link>
        </HrefLink>
      </ModuleTitleRow>
    </ExposureTracker>
  )
}
