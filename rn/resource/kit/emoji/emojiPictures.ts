import type { ImageSourcePropType } from 'react-native'
import type { EmojiCode } from '@/core/util/emoji'
import adoring from '@/resource/kit/emoji/adoring.png'
import angry from '@/resource/kit/emoji/angry.png'
import asleep from '@/resource/kit/emoji/asleep.png'
import awkward from '@/resource/kit/emoji/awkward.png'
import bye from '@/resource/kit/emoji/bye.png'
import coffee from '@/resource/kit/emoji/coffee.png'
import cool from '@/resource/kit/emoji/cool.png'
import cry from '@/resource/kit/emoji/cry.png'
import dazed from '@/resource/kit/emoji/dazed.png'
import dizzy from '@/resource/kit/emoji/dizzy.png'
import doubt from '@/resource/kit/emoji/doubt.png'
import eyeRoll from '@/resource/kit/emoji/eyeRoll.png'
import facepalm from '@/resource/kit/emoji/facepalm.png'
import frantic from '@/resource/kit/emoji/frantic.png'
import gift from '@/resource/kit/emoji/gift.png'
import grin from '@/resource/kit/emoji/grin.png'
import heart from '@/resource/kit/emoji/heart.png'
import heartbroken from '@/resource/kit/emoji/heartbroken.png'
import hush from '@/resource/kit/emoji/hush.png'
import ill from '@/resource/kit/emoji/ill.png'
import joy from '@/resource/kit/emoji/joy.png'
import kiss from '@/resource/kit/emoji/kiss.png'
import laugh from '@/resource/kit/emoji/laugh.png'
import party from '@/resource/kit/emoji/party.png'
import playful from '@/resource/kit/emoji/playful.png'
import rose from '@/resource/kit/emoji/rose.png'
import sad from '@/resource/kit/emoji/sad.png'
import scared from '@/resource/kit/emoji/scared.png'
import shy from '@/resource/kit/emoji/shy.png'
import sly from '@/resource/kit/emoji/sly.png'
import smile from '@/resource/kit/emoji/smile.png'
import snicker from '@/resource/kit/emoji/snicker.png'
import speechless from '@/resource/kit/emoji/speechless.png'
import strive from '@/resource/kit/emoji/strive.png'
import surprised from '@/resource/kit/emoji/surprised.png'
import sweat from '@/resource/kit/emoji/sweat.png'
import tear from '@/resource/kit/emoji/tear.png'
import tearsOfJoy from '@/resource/kit/emoji/tearsOfJoy.png'
import thinking from '@/resource/kit/emoji/thinking.png'
import thumbDown from '@/resource/kit/emoji/thumbDown.png'
import thumbUp from '@/resource/kit/emoji/thumbUp.png'
import wronged from '@/resource/kit/emoji/wronged.png'

/** By the code that texts write. */
export const emojiPictures: Record<EmojiCode, ImageSourcePropType> = {
  '[微笑]': smile,
  '[愉快]': joy,
  '[大笑]': laugh,
  '[呲牙]': grin,
  '[偷笑]': snicker,
  '[笑哭]': tearsOfJoy,
  '[调皮]': playful,
  '[得意]': cool,
  '[坏笑]': sly,
  '[害羞]': shy,
  '[色]': adoring,
  '[亲亲]': kiss,
  '[发呆]': dazed,
  '[疑问]': doubt,
  '[思考]': thinking,
  '[惊讶]': surprised,
  '[惊恐]': scared,
  '[尴尬]': awkward,
  '[无语]': speechless,
  '[白眼]': eyeRoll,
  '[流汗]': sweat,
  '[捂脸]': facepalm,
  '[流泪]': tear,
  '[大哭]': cry,
  '[委屈]': wronged,
  '[难过]': sad,
  '[发怒]': angry,
  '[抓狂]': frantic,
  '[晕]': dizzy,
  '[睡]': asleep,
  '[闭嘴]': hush,
  '[再见]': bye,
  '[奋斗]': strive,
  '[生病]': ill,
  '[赞]': thumbUp,
  '[踩]': thumbDown,
  '[爱心]': heart,
  '[心碎]': heartbroken,
  '[玫瑰]': rose,
  '[咖啡]': coffee,
  '[庆祝]': party,
  '[礼物]': gift,
}
