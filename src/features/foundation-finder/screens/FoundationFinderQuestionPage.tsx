import { useEffect, useRef, useState } from 'react';
import type { ScrollView } from 'react-native';
import { blockBack } from '@/navigation/block-back';
import { NavigationService } from '@/navigation/navigation-service';
import type { ScreenProps } from '@/navigation/routes';
import type { FoundationFinderCampaign } from '@/records/foundation-finder';
import { ask } from '@/store/ask';
import { FoundationFinderActions } from '@/store/foundation-finder/actions';
import { useDraftGuard } from '@/ui/inputs/use-draft-guard';
import { useLoad } from '@/ui/states/page-load';
import { reportStep } from '../analytics';
import { contentOf, loadCampaign } from '../landing/campaign';
import { FinderScreen } from '../look/FinderScreen';
import { AnimatedBottomBar } from '../questions/AnimatedBottomBar';
import { type Answers, choose, hasValidAnswer, tipFor } from '../questions/answers';
import { Backdrop } from '../questions/Backdrop';
import { LoadingScreen } from '../questions/LoadingScreen';
import { MultiAnswersView } from '../questions/MultiAnswersView';
import { Progress } from '../questions/Progress';
import { submitAnswers } from '../questions/submit-answers';

/** The questions of the run's campaign. A run that began without one uses the current campaign. */
async function loadQuestions(ofRun?: FoundationFinderCampaign) {
  const campaignData = ofRun ?? (await loadCampaign());
  if (!campaignData) return { questions: [] };
  const { data } = await ask((done, failed) =>
    FoundationFinderActions.getFoundationQuestionList({ campaignId: campaignData.campaign.id }, done, failed),
  );
  return { campaignData, questions: Array.isArray(data) ? data.filter((question) => question?.answerList) : [] };
}

type Props = ScreenProps<'FoundationFinderQuestionPage'>;

/** The campaign's questions, one at a time. After the last one the shades are requested. */
export default function FoundationFinderQuestionPage({ route: { params }, navigation }: Props) {
  const load = useLoad(() => loadQuestions(params.campaignData));
  const [current, setCurrent] = useState(0);
  const [answers, setAnswers] = useState<Answers>({});
  /** Selects the tip, anew with every press. */
  const [luck, setLuck] = useState(Math.random);
  /** Repeats the bar's animation when an answer is changed. */
  const [changes, setChanges] = useState(0);
  const [isWaiting, setWaiting] = useState(false);
  /** Identifies the submission in progress. Going back clears it, so that its late answer is dropped. */
  const submission = useRef<object>(undefined);
  const scroll = useRef<ScrollView>(null);
  useEffect(() => reportStep('QUESTION', 0), []);
  // After a press, once the bar that it brings has taken its room.
  // biome-ignore lint/correctness/useExhaustiveDependencies: see above
  useEffect(() => scroll.current?.scrollToEnd(), [answers]);
  useDraftGuard(JSON.stringify(answers));

  const questions = load.data?.questions ?? [];
  const question = questions[current];
  const selection = answers[current] ?? [];

  function press(answer: number): void {
    if (!question) return;
    reportStep('ANSWER', current);
    setAnswers({ ...answers, [current]: choose(question, selection, answer) });
    setLuck(Math.random());
    if (selection.length > 0) setChanges(changes + 1);
  }

  function show(index: number): void {
    setCurrent(index);
    scroll.current?.scrollTo({ y: 0, animated: false });
  }

  async function submit(): Promise<void> {
    if (submission.current) return;
    const own = {};
    submission.current = own;
    setWaiting(true);
    const campaignData = load.data?.campaignData;
    const staticContent = params.staticContent ?? contentOf(campaignData);
    const result = await submitAnswers({ ...params, campaignData, staticContent }, questions, answers);
    if (submission.current !== own) return;
    if (navigation.isFocused()) NavigationService.push('FoundationFinderResultPage', result);
    endWait();
  }

  function endWait(): void {
    submission.current = undefined;
    setWaiting(false);
  }

  function next(): void {
    if (current === questions.length - 1) return void submit();
    reportStep('QUESTION', current + 1);
    show(current + 1);
  }

  function back(): void {
    const { campaignData, staticContent, fromBeautyProfile } = params;
    if (submission.current) endWait();
    else if (current > 0) show(current - 1);
    // Without a campaign the run did not begin at the selfie tips.
    else if (!campaignData) NavigationService.goBack();
    else
      NavigationService.navigate('FoundationFinderSelfieReminderPage', {
        campaignData,
        staticContent,
        fromBeautyProfile,
      });
  }

  // The phone's own Back button would leave the page, and lose the answers.
  const goBack = useRef(back);
  goBack.current = back;
  useEffect(() => blockBack(navigation, () => goBack.current()), [navigation]);

  if (isWaiting) return <LoadingScreen onBack={back} />;
  const bar = question && hasValidAnswer(question, selection) && (
    <AnimatedBottomBar key={`${current} ${changes}`} tip={tipFor(question, selection, luck)} onNext={next} />
  );
  return (
    <FinderScreen load={load} isEmpty={!question} onBack={back} isPadded scrollProps={{ ref: scroll }} footer={bar}>
      <Backdrop number={current + 1} />
      <Progress questions={questions} current={current} selfie={params.avater_url} />
      {question && <MultiAnswersView question={question} selected={selection} onPress={press} />}
    </FinderScreen>
  );
}
