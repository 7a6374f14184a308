import { AlumniCircleLink } from '@/page/profile/experience/AlumniCircleLink'
import { EditEntry } from '@/page/profile/experience/EditEntry'
import { ExpMark } from '@/page/profile/experience/ExpMark'
import { Name, Names, TitleLine } from '@/page/profile/experience/titleParts'

interface Props {
  school?: string
  /** The school's name is under review. */
  showSus?: boolean
  /** Any of the studies' fields is. */
  newSus?: boolean
  isSchoolOpenAlumniCircle?: boolean
  showEditTag?: boolean
  isMe?: boolean | number
  handleAlumniPress: () => void
  onTitlePress?: () => void
  handleEditExp: (isGuide: boolean) => void
}

/** The school, the way to its circle, and the way to change the studies. */
export const EduExpCardTitle = ({
  school = '',
  showSus,
  newSus,
  isSchoolOpenAlumniCircle,
  showEditTag,
  isMe,
  handleAlumniPress,
  onTitlePress,
  handleEditExp,
}: Props) => (
  <TitleLine>
    <Names>
      <Name onPress={onTitlePress}>{school}</Name>
      {newSus && isMe ? <ExpMark>审核中</ExpMark> : null}
      {isSchoolOpenAlumniCircle && !showSus ? <AlumniCircleLink handleAlumniPress={handleAlumniPress} /> : null}
    </Names>
    <EditEntry isMe={isMe} showEditTag={showEditTag} newSus={newSus} onPress={() => handleEditExp(false)} />
  </TitleLine>
)
