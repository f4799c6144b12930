/*
 * Builds the help texts as sections of questions and answers, and picks those to show.
 * `faqSections` words some answers by the withdrawal switch, while `shownSections` gets the switch
 * as an argument and removes whole sections and questions. The removal goes by words in the
 * titles, so rewording a title can change what is shown.
 */
import { contact } from '#/base/contact';
import { downloadPage } from '#/base/sites';
import { appStore } from '#/stores';

export type FaqItem = { title: string; content: string };
export type FaqSection = { title: string; childItems: FaqItem[] };

/**
 * Each further argument becomes a line of the answer: `item('a', 'b', 'c')` gives the title "a"
 * and the content "b", line break, "c".
 */
const item = (title: string, ...lines: string[]): FaqItem => ({ title, content: lines.join('\n') });

/**
 * One answer shared by two questions of the last section.
 */
const restart =
  '请检查网络后重新打开App。如果还是不行，请卸载后重新安装最新版本，您的数据保存在账号里，不会丢失。';

/** What people ask most. Some answers depend on whether there are withdrawals. */
export function faqSections(): FaqSection[] {
  // Read on each call and not at load, so the texts follow the switch as it stands. It changes the
  // wording of two answers only; the section about withdrawals is in the result either way and is
  // taken out by `shownSections`.
  const { withdrawEnable } = appStore;
  const app = Config.AppName;
  return [
    {
      title: '新人必看',
      childItems: [
        item(
          '什么是智慧点？',
          `智慧点是${app}的虚拟积分，${withdrawEnable ? '可以兑换一定数量的红包' : '可以用来解锁更多题库'}，也可以用来购买免广告特权。`,
        ),
        item(
          '如何获取更多智慧点？',
          '答对题目、每日签到、完成【任务】里的任务、出题和审题，都能得到智慧点。',
        ),
        item('什么是精力点？', '答题会消耗精力点。每个账号默认有180点，等级越高上限越高，每天0点自动恢复。'),
        item('如何获取精力点？', '精力点每天0点恢复到上限。当天用完了，可以到【任务】里做任务来恢复。'),
        item('如何获取经验值？', '每答对一题获得1点经验值。经验值够了就会升级，精力点上限随之提高。'),
      ],
    },
    {
      title: '贡献点问题',
      childItems: [
        item(
          '什么是贡献点？',
          `贡献点是您为${app}所做贡献的记录，每天从0开始统计，次日清零。`,
          withdrawEnable
            ? '提现时需要考核用户的贡献值。'
            : '贡献值将作为您在答题社区里的信用评分，贡献值越高享受更多荣誉和权益。',
        ),
        item(
          '如何获取贡献点？',
          '出题通过审核、认真审题、完成【任务】里的贡献任务、看视频时点开详情，都能得到贡献点。',
        ),
      ],
    },
    {
      title: '提现问题',
      childItems: [
        item(
          '如何提现？提现的标准是什么？',
          '先绑定支付宝或微信，再到【我的】-【我的钱包】选择金额。提现会按当前汇率扣除智慧点，部分金额还要求当日的贡献点。',
        ),
        item('提现多久到账？', '一般很快到账，最晚不超过24小时。可以在【我的钱包】-【提现记录】里查看进度。'),
        item(
          '提现不了、提现失败怎么办？',
          '请检查支付宝或微信是否绑定正确、是否已经实名。失败的提现会退回智慧点，改好后可以重新提现。',
        ),
        item(
          '被限制提现怎么办？',
          `使用作弊工具、一人多号等行为会被${app}限制提现。如有误判，请在【反馈与帮助】里提交反馈，我们会尽快核实。`,
        ),
        item('如何提升提现额度？', '多做贡献、提升等级，可选的提现金额就会更高。'),
      ],
    },
    {
      title: '账号问题',
      childItems: [
        item(
          '如何绑定、更换支付宝？',
          '在【设置】-【账号安全】-【提现账号】里绑定或更换。更换次数有限，请认真核对。',
        ),
        item('绑定支付宝是否有风险？', '绑定只用来向您付款，我们无法动用您支付宝里的资金。'),
        item('如何绑定微信？', '在【设置】-【账号安全】里点击【微信账号】，在微信里同意授权即可。'),
        item('忘记密码怎么办？', '在登录页选择密码登录，点击右上角的【忘记密码?】，用手机验证码重新设置。'),
        item(
          '如何注销账号？',
          '在【设置】-【账号安全】-【注销账号】里申请。注销后所有积分和记录都会清空，无法找回。',
        ),
      ],
    },
    {
      title: '其他问题',
      childItems: [
        item('题目出现问题怎么办？', restart),
        item('无法答题或查看信息怎么办法？', restart),
        item('无法更新怎么办？', `请到官网下载最新的安装包：${downloadPage}`),
        item('问题没有解决办法?', `欢迎加入官方QQ群 ${contact.qqGroup} ，或者提交反馈告诉我们。`),
      ],
    },
  ];
}

/** Leaves out what speaks of ways that are closed; questions about Alipay never show. */
export function shownSections(sections: FaqSection[], withdrawEnable: boolean): FaqSection[] {
  // Without withdrawals the section 提现问题 goes, and of the five questions in 账号问题 only the two on
  // passwords and closing the account remain. With withdrawals the one on WeChat stays too, which
  // makes three. Only titles are tested, so an answer may still mention 支付宝. The lists passed in
  // are left unchanged, and a section that loses all its questions would still be returned, with
  // an empty list.
  return sections
    .filter(({ title }) => withdrawEnable || title !== '提现问题')
    .map(({ title, childItems }) => ({
      title,
      childItems: childItems.filter(
        (one) => !one.title.includes('支付宝') && (withdrawEnable || !one.title.includes('微信')),
      ),
    }));
}
