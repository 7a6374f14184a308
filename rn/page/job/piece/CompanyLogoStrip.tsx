import { Image } from 'react-native'
import { Avatar } from '@/components/avatar/Avatar'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { square } from '@/components/scale/square'
import more from '@/resource/job/piece/more.png'

const most = 3

const { Strip, Place } = makeParts(tokens => ({
  Strip: view({ flexDirection: 'row' }),
  Place: view(
    {
      width: 58,
      height: 58,
      overflow: 'hidden',
      borderWidth: 2,
      borderColor: tokens['bg-card'],
      borderRadius: 16,
    },
    {
      order: (order: number) => ({ zIndex: 10 - order, marginLeft: order > 0 ? -14 : 0 }),
      last: { zIndex: 0, marginLeft: -14, borderWidth: 0, borderRadius: 14 },
    },
  ),
}))

/** The signs of a few companies, each over the next one, and a place for all the others. */
export function CompanyLogoStrip({ logos = '' }: { logos?: string }) {
  const shown = logos.split(',').filter(Boolean).slice(0, most)
  if (shown.length === 0) return null
  return (
    <Strip>
      {shown.map((logo, order) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: companies without a sign share one
        <Place key={order} order={order}>
          <Avatar uri={logo} size={54} shape="square" />
        </Place>
      ))}
      <Place last>
        <Image source={more} style={square(58)} />
      </Place>
    </Strip>
  )
}
