import { GraphQLError } from 'graphql';

/** A refusal whose message users read; anything else that is thrown shows as "系统繁忙，请稍后再试". */
export const refuse = (message: string, code?: number) =>
  new GraphQLError(message, code === undefined ? {} : { extensions: { code } });

export const gone = () => refuse('内容不存在或已删除');
export const forbidden = () => refuse('没有权限');
export const badArguments = () => refuse('参数错误');
