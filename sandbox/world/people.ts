/*
 * Holds the basic facts about the people of the world and makes them available by id. The sample
 * is written through the person helper, then joined with two further lists into the map that
 * people gives for a world. Other code uses both forms: ownUser looks up one person in the map,
 * while the reviews in opinions.ts go through samplePeople. There the order of the array counts as
 * well, because likes are drawn from its first entries, so a new person put in the middle can
 * change who likes what.
 */
import { byId } from './byId'
import { newPeople } from './newPeople'
import { soughtPeople } from './soughtPeople'
import { worldPart } from './worldPart'

/**
 * Company and employer are two ways to name a workplace: an id from the sample, or plain text. Two
 * people count as colleagues in opinions.ts only if both have a company and it is the same, so
 * people without one are not colleagues of each other.
 */
export interface Person {
  /**
   * Other data hangs on this number: the default avatar, careers, friends, and review ids such as
   * 100502 for the third review of 1005. Changing it means changing all of those.
   */
  id: number
  name: string
  /**
   * ownUser sends 1 for male and 2 otherwise.
   */
  gender: 'female' | 'male'
  /**
   * Also decides which praise of the trade reviewers may choose from. For a student, ownUser shows
   * the department in its place.
   */
  position: string
  /** Nothing for who works alone, studies or looks for work. */
  company?: number
  /** By name, where that is none of the sample. */
  employer?: string
  /**
   * ownUser fills both province and city with it.
   */
  city: string
  school: string
  /** One line about oneself. */
  motto?: string
}

/**
 * The company has to be passed even when it is undefined, as with 1002, because the position
 * follows it. Position, city and school are all strings, so a swap goes unnoticed by the type
 * check. There is no parameter for employer, so nobody made here has one. A motto left out becomes
 * an empty headline in ownUser.
 */
const person = (
  id: number,
  name: string,
  gender: Person['gender'],
  company: number | undefined,
  position: string,
  city: string,
  school: string,
  motto?: string,
): Person => ({ id, name, gender, company, position, city, school, motto })

/** Who has always been here. */
export const samplePeople: Person[] = [
  person(1001, '林晚', 'female', 302, '产品经理', '杭州', '临江理工大学', '把复杂留给自己，也想把加班留给昨天。'),
  person(1002, '周一诺', 'female', undefined, '应届毕业生', '南京', '秣陵师范学院'),
  person(1003, '沈嘉禾', 'female', 301, '招聘负责人', '北京', '北野大学', '在招后端、数据产品，私信必回。'),
  person(1004, '贺知遥', 'male', 310, '客户总监', '上海', '东滩大学', '十二年乙方，还没学会说不。'),

  person(1005, '陈述白', 'male', 301, '架构师', '北京', '北野大学', '写得少，删得多。'),
  person(1006, '高屿', 'male', 301, '运维工程师', '北京', '燕郊工业学院', '电话响了先别慌。'),
  person(1007, '宋清越', 'female', 301, '数据产品经理', '北京', '临江理工大学'),
  person(1008, '唐小满', 'female', 302, '前端工程师', '杭州', '钱江电子大学', '像素也有脾气。'),
  person(1009, '谢闻川', 'male', 302, '算法工程师', '杭州', '东滩大学'),
  person(1010, '杜若', 'female', 302, '交互设计师', '杭州', '江南美术学院', '先画丑的那一稿。'),
  person(1011, '罗大勇', 'male', 303, '区域经理', '成都', '锦江商贸学院', '管三十七家店，走三万步。'),
  person(1012, '程可', 'female', 303, '门店店长', '成都', '锦江商贸学院', '来喝茶。'),
  person(1013, '姚晓棠', 'female', 303, '新品研发', '成都', '川西农业大学', '每天喝二十杯，只咽三口。'),
  person(1014, '江砚舟', 'male', 304, '嵌入式工程师', '上海', '钱江电子大学'),
  person(1015, '韩思齐', 'male', 304, '城市运营经理', '上海', '淮海财经学院', '你随手停好的车，有人记得。'),
  person(1016, '纪南星', 'female', 304, '用户研究员', '上海', '东滩大学', '多听少问，别打断。'),
  person(1017, '方予安', 'male', 305, '风控策略经理', '深圳', '岭南统计学院'),
  person(1018, '顾明朗', 'male', 305, '大客户销售', '深圳', '岭南统计学院', '不喝酒也能签单，真的。'),
  person(1019, '尤佳', 'female', 305, '法务经理', '深圳', '珠江政法大学', '合同先别签，发我看看。'),
  person(1020, '秦望舒', 'female', 306, '影像算法工程师', '苏州', '太湖医工大学', '让机器多看一眼，让医生少熬一夜。'),
  person(1021, '彭子墨', 'male', 306, '注册法规专员', '苏州', '太湖医工大学'),
  person(1022, '阿依古丽帕夏·吐尔逊买买提·阿卜杜热合曼', 'female', 306, '海外市场经理', '苏州', '天山外国语学院'),
  person(1023, '马跃进', 'male', 307, '仓储总监', '武汉', '江汉交通学院', '从搬货干起，二十一年。'),
  person(1024, '田禾', 'female', 307, '运筹算法工程师', '武汉', '珞南大学', '给货找最短的路。'),
  person(1025, '曹小溪', 'female', 307, '客服主管', '武汉', '江汉交通学院'),
  person(1026, '苏念', 'female', 308, '课程设计师', '北京', '秣陵师范学院', '好课是删出来的。'),
  person(1027, '郑百川', 'male', 308, '职业讲师', '北京', '北野大学', '讲过四百场，还是会紧张。'),
  person(1028, '霍青禾', 'female', 308, '社群运营', '北京', '燕郊工业学院'),
  person(1029, '乔北望', 'male', 309, '主策划', '广州', '岭南统计学院', '数值会骗人，手感不会。'),
  person(1030, '梁初九', 'female', 309, '原画师', '广州', '江南美术学院', '画不完的云。'),
  person(1031, '陆野', 'male', 309, '客户端主程', '广州', '钱江电子大学'),
  person(1032, '夏知秋', 'female', 310, '资深文案', '上海', '东滩大学', '第四十七稿见。'),
  person(1033, '冯既白', 'male', 310, '策略总监', '上海', '淮海财经学院'),
  person(1034, '戴维新', 'male', 311, '数字验证工程师', '合肥', '庐阳科技大学', '没有覆盖到的地方，都有虫。'),
  person(1035, '邵庭', 'male', 311, '工艺工程师', '合肥', '庐阳科技大学'),
  person(1036, '魏春生', 'male', 311, '厂务主管', '合肥', '庐阳科技大学', '水、电、气，一样都不能停。'),
  person(1037, '何田田', 'female', 312, '蔬菜采购', '长沙', '湘中农林大学', '凌晨三点的菜市场最好看。'),
  person(1038, '吴拾月', 'female', 312, '财务BP', '长沙', '淮海财经学院', '每一分钱都有名字。'),
  person(
    1039,
    'Vivian 叶',
    'female',
    undefined,
    '自由译者',
    '昆明',
    '天山外国语学院',
    '中/英/葡，按千字计价，不按交情。',
  ),
  person(1040, '孔最', 'male', undefined, '独立开发者', '大理', '钱江电子大学', '3 个小应用，1 个人，0 个会议。'),
]

/**
 * Ids have to differ across all three lists, since a lookup by id can give back one person only.
 */
export const people = worldPart(() => byId<Person>([...samplePeople, ...newPeople, ...soughtPeople]))
