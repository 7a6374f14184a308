/*
 * Shows a rounded picture under the dimmer, both with a radius of 12, so the shade keeps to the
 * picture's corners.
 */
import { Image } from 'react-native'
import { samplesOf } from '@/components/sample/Samples'
import { DarkModeDimmer } from '@/components/theme/DarkModeDimmer'
import photo from '@/resource/kit/people/photo.png'

export default samplesOf(
  DarkModeDimmer,
  {
    暗色时略暗: {
      borderRadius: 12,
      children: <Image source={photo} style={{ width: 60, height: 60, borderRadius: 12 }} />,
    },
  },
  { inline: true },
)
