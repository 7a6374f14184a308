import rank1 from '@/resource/search/rank1.png'
import rank2 from '@/resource/search/rank2.png'
import rank3 from '@/resource/search/rank3.png'
import rank4 from '@/resource/search/rank4.png'
import rank5 from '@/resource/search/rank5.png'
import rank6 from '@/resource/search/rank6.png'
import rank7 from '@/resource/search/rank7.png'
import rank8 from '@/resource/search/rank8.png'
import rank9 from '@/resource/search/rank9.png'
import rank10 from '@/resource/search/rank10.png'

/** By rank, from the first. */
export const rankPictures = [rank1, rank2, rank3, rank4, rank5, rank6, rank7, rank8, rank9, rank10]
