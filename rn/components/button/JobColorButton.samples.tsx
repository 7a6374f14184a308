/*
 * Shows JobColorButton in three states of a job: one with a label alone, one with an icon whose
 * address comes from a bundled picture, and one that has no press handler.
 */
import { JobColorButton } from '@/components/button/JobColorButton'
import { samplesOf } from '@/components/sample/Samples'
import { getResourceUri } from '@/core/share/getResourceUri'
import tickBox from '@/resource/kit/icon/tickBox.png'

const onPress = () => {}

export default samplesOf(
  JobColorButton,
  {
    感兴趣: { buttonText: '感兴趣', backgroundColor: '#0052FF', textColor: '#FFFFFF', onPress },
    查看进度: {
      buttonText: '查看进度',
      backgroundColor: '#F4F5FA',
      textColor: '#15161F',
      iconImage: getResourceUri({ url: tickBox }),
      onPress,
    },
    已表达: { buttonText: '已表达', backgroundColor: '#F4F5FA', textColor: '#15161F', iconImage: '' },
  },
  { inline: true },
)
