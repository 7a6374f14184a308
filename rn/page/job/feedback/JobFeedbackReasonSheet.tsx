/*
 * Lists the reasons and turns a tap into the text that is sent. The code of an option decides its
 * row: '0' leads to the member's own words through `changeShowType(2)`, the others report through
 * `onSelectClick`. The sheet keeps no state; what is shown next is up to the caller.
 */
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { useTapOnce } from '@/core/util/useTapOnce'
import type { JobFeedbackOption } from '@/page/job/feedback/JobFeedbackOption'
import { JobFeedbackOptionRow } from '@/page/job/feedback/JobFeedbackOptionRow'
import { JobFeedbackOtherReasonRow } from '@/page/job/feedback/JobFeedbackOtherReasonRow'

interface Props {
  /** The job. */
  data: object
  /**
   * Codes serve as keys of the rows, so they must differ. Missing or empty, the title and the
   * cross stay and the reasons are left out.
   */
  configOptions?: JobFeedbackOption[]
  /** What the feedback shows in place of this sheet: 0 closes it, 2 asks for the member's own words. */
  changeShowType: (type: 0 | 2) => void
  /** Gets the reason as it is sent, and the option that it belongs to. */
  onSelectClick: (reason: { text: string }, option: JobFeedbackOption) => void
}

const { Sheet, Head, Title, Close, Reasons } = makeParts(tokens => ({
  Sheet: view({ paddingTop: 16, paddingHorizontal: 16, paddingBottom: 8 }),
  Head: view({ flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' }),
  Title: text({ fontSize: 16, lineHeight: 22, fontWeight: '500', color: tokens['common-primary'] }),
  Close: touchable({}),
  Reasons: view({ marginTop: 4 }),
}))

/** Why a recommended job does not suit the member. */
export function JobFeedbackReasonSheet({ data, configOptions = [], changeShowType, onSelectClick }: Props) {
  const { tokens } = useTheme()
  const close = useTapOnce(() => changeShowType(0))
  // The reason is `mismatch` and choice put together: '薪资' + '太低' is sent as '薪资太低', '不想去这家公司' +
  // '' as it stands, and without a `mismatch` '' + '职位不合适'. The whole option goes along, because
  // the panel reads its `choices`, `text` and `field` to find the parent reason and whether to
  // suggest a new preference.
  return (
    <Sheet>
      <Head>
        <Title accessibilityRole="header">选择原因，为您推荐优化</Title>
        <Close accessibilityLabel="关闭" hitSlop={30} onPress={close}>
          <IconPicture kind="close" size={8} color={tokens['common-secondary']} />
        </Close>
      </Head>
      {configOptions.length > 0 ? (
        <Reasons>
          {configOptions.map(option =>
            option.code === '0' ? (
              <JobFeedbackOtherReasonRow key={option.code} item={option} onPress={() => changeShowType(2)} />
            ) : (
              <JobFeedbackOptionRow
                key={option.code}
                item={option}
                data={data}
                updateSelectedItem={(choice, { mismatch = '' }) => onSelectClick({ text: mismatch + choice }, option)}
              />
            ),
          )}
        </Reasons>
      ) : null}
    </Sheet>
  )
}
