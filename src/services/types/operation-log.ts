export interface OperationLog {
  bizId?: string;
  bizCode?: string;
  bizName?: string;
  operatorName?: string;
  request?: string;
  [field: string]: unknown;
}
