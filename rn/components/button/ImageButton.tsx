import { Image } from 'react-native'
import { KTTouchableOpacity } from '@/components/touch/KTTouchableOpacity'
import photo from '@/resource/kit/people/photo.png'

const size = { width: 64, height: 64 }

/** Stands for a picture that the page around it asks for, and takes the tap there. */
export const ImageButton = () => (
  <KTTouchableOpacity accessibilityLabel="图片">
    <Image source={photo} style={size} />
  </KTTouchableOpacity>
)
