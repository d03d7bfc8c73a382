/** The texts under which the server's statistics know what a doctor does. */
export const operationEvents = {
  chat: {
    writeRecord: 'P0001_B0001_IM聊天页-点击-写病历',
    writePrescription: 'P0001_B0002_IM聊天页-点击-开处方',
  },
  recordEditor: {
    complaint: 'P0002_B0001_写病历-点击-主诉',
    formerIllnesses: 'P0002_B0002_写病历-点击-既往病史',
    heartRate: 'P0002_B0003_写病历-点击-心率（bpm）',
    systolicPressure: 'P0002_B0004_写病历-点击-收缩压（mmhg）',
    diastolicPressure: 'P0002_B0005_写病历-点击-舒张压（mmhg）',
    diagnosis: 'P0002_B0006_写病历-点击-诊断',
    advice: 'P0002_B0007_写病历-点击-医嘱',
    signature: 'P0002_B0008_写病历-点击-病历签名',
    cancel: 'P0002_B0009_写病历-点击-取消',
  },
  record: {
    original: 'P0003_B0001_病历-点击-原始病历',
  },
  rejectedPrescriptions: {
    card: 'P0004_B0001_处方服务列表页-点击-卡片',
  },
  prescriptionEditor: {
    cancel: 'P0005_B0002_处方服务详情页-点击-取消',
    confirm: 'P0005_B0003_处方服务详情页-点击-确认',
    signature: 'P0005_B0004_开处方-点击-处方签名',
  },
  /** The tab for western, patent and injection drugs. */
  drugs: {
    name: 'P0006_B0002_开处方-点击-药品名',
    quantity: 'P0006_B0003_开处方-点击-数量',
    frequency: 'P0006_B0004_开处方-点击-频次',
    dose: 'P0006_B0005_开处方-点击-每次剂量',
    usage: 'P0006_B0006_开处方-点击-服药方法',
    next: 'P0006_B0007_开处方-点击-下一步',
  },
  prescriptionPaper: {
    signature: 'P0007_B0004_开处方-点击-处方签名',
  },
  herbs: {
    tab: 'P0009_B0001_所在TAB页',
    name: 'P0009_B0002_开处方-点击-药品名',
    dose: 'P0009_B0003_开处方-点击-每次用量',
    processing: 'P0009_B0005_开处方-点击-煎制法',
    usage: 'P0009_B0006_开处方-点击-用法',
    frequency: 'P0009_B0007_开处方-点击-频次',
    count: 'P0009_B0008_开处方-点击-剂数',
  },
} as const;

/**
 * The union of an object's value types. `as const` above keeps them literal; without it they would
 * widen to `string` and a mistyped event would compile.
 */
type ValueOf<T> = T[keyof T];
type Pages = typeof operationEvents;
/**
 * First turns each page into the union of its own texts, then merges these by indexing with all
 * page names. `record`, for instance, contributes only its `original` text. Going page by page
 * matters: `keyof` on a union of the pages gives only keys that all of them share, which here is
 * none. A page or text added above joins the type by itself.
 */
export type OperationEvent = { [K in keyof Pages]: ValueOf<Pages[K]> }[keyof Pages];
