import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { part, text, touchable, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { ExpLogo, ExpSubTitle, ExpTitle } from '@/page/profile/frame/ExpLogo'
import { Profile_MODULE_PADDING_HORIZENTAL } from '@/page/profile/frame/measures'

interface Props {
  title?: string
  subTitle?: string
  /** Without one there is no row; what it says is always the same. */
  buttonText?: string
  onPress: () => void
  /** The page was opened for the sake of a job. */
  jobEduFrom?: boolean
  picUrl: string
}

const { Row, Lines, Title, Add } = makeParts(tokens => ({
  Row: touchable(
    { flexDirection: 'row', alignItems: 'center', padding: Profile_MODULE_PADDING_HORIZENTAL },
    { jobEduFrom: { paddingBottom: 15 } },
  ),
  Lines: view({ flex: 1, gap: 2 }),
  Title: part(ExpTitle, { fontSize: 14, lineHeight: 20, fontWeight: '500' }),
  Add: text({ marginLeft: 4, fontSize: 13, lineHeight: 18, color: tokens['common-primary'] }),
}))

/** Stands where the member has no job, or no studies, yet. */
export function ExpEmptyGuideAddView({ title, subTitle, buttonText, onPress, jobEduFrom, picUrl }: Props) {
  const { tokens } = useTheme()
  if (!title || !buttonText) return null
  return (
    <Row activeOpacity={0.6} onPress={onPress} jobEduFrom={jobEduFrom}>
      <ExpLogo source={{ uri: picUrl }} />
      <Lines>
        <Title>{title}</Title>
        {subTitle ? <ExpSubTitle>{subTitle}</ExpSubTitle> : null}
      </Lines>
      <IconPicture kind="plus" size={14} color={tokens['common-primary']} />
      <Add>添加</Add>
    </Row>
  )
}
